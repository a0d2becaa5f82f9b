namespace Tembra.Games.Mechanics;

/// <summary>For games that leave the child something to play with between the last round and the ending.</summary>
public static class EncoreStaging
{
    private const double ClearingTime = 0.4;

    /// <summary>
    /// The section that follows the last round. It clears that round's things away, unless the ending keeps them, and
    /// then invites the child.
    /// </summary>
    public static Section InvitesAfterwards(this Stage stage, Line invitation)
    {
        var encore = stage.Encore = stage.Script.Section("encore");
        var last = stage.Rounds[^1];
        encore.Before.Signal(
            () =>
            {
                if (!last.Stays)
                    last.Group.FadeTo(0, ClearingTime);
            },
            "clear the last round"
        );
        encore.Speech.Say(invitation);
        return encore;
    }

    /// <summary>A hidden green button that pulses once it is shown.</summary>
    public static StageButton DoneButton(this Stage stage, Action pressed)
    {
        var picture = stage.GreenButton().Hidden();
        picture.Add(new ObjPulse { invOmega = 1.2f, amplitude = 0.07f });
        return picture.Add(new StageButton { Picture = picture.Picture(), Clicked = pressed });
    }
}
