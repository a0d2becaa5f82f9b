namespace Tembra.Games.Challenge.Game626;

/// <summary>The frame of a filled slot, by which the keyboard finds what lies there.</summary>
public sealed class SlotMarker(Opp4Tracker slot) : Component, IKeyboardTarget
{
    public SceneObject? Occupant => slot.CurrentObj;
}

/// <summary>Enter on a filled slot moves the focus to the picture in it.</summary>
public sealed class Override_Game_626_KeyboardAccessibility : StageKeyboard
{
    protected override void SubmitExtraDragOption(SceneObject extra)
    {
        UpdateLastTouchTime();
        if (extra.Get<SlotMarker>()?.Occupant is { } picture)
            HighlightAndUnHighlightOption(picture);
    }
}
