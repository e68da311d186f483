namespace Tarnwick.Engine;

/// <summary>Where a part stands when it and all that it hangs on are posed.</summary>
public static class FigurePlaces
{
    public static SKMatrix Of(FigureModel model, PartPose[] poses, int index)
    {
        var part = model.Parts[index];
        var own = Own(part.Joint, poses[index]);
        int parent = part.Parent is null ? -1 : model.IndexOf(part.Parent);
        return parent < 0 ? own : Of(model, poses, parent).PreConcat(own);
    }

    static SKMatrix Own(SKPoint joint, in PartPose pose)
    {
        var place = SKMatrix.CreateTranslation(joint.X + pose.X, joint.Y + pose.Y);
        if (pose.Degrees != 0) place = place.PreConcat(SKMatrix.CreateRotationDegrees(pose.Degrees));
        if (pose.StretchX != 1 || pose.StretchY != 1) place = place.PreConcat(SKMatrix.CreateScale(pose.StretchX, pose.StretchY));
        return place.PreConcat(SKMatrix.CreateTranslation(-joint.X, -joint.Y));
    }
}
