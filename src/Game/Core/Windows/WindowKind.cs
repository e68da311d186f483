namespace Tarnwick.Game.Core;

/// <summary>
/// Side: beside the fight, which stays usable. Full: over it, with the menu below still usable. Dialogs: small,
/// wide and large boxes in the middle. Overlay: the whole canvas, or as its content needs.
/// </summary>
public enum WindowKind { Side, Full, SmallDialog, Dialog, LargeDialog, Overlay }
