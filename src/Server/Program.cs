Console.WriteLine("no server yet");
