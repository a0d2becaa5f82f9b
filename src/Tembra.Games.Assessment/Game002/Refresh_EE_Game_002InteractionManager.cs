namespace Tembra.Games.Assessment.Game002;

public enum OptionType
{
    TopRow,
    BottomRow,
}

/// <summary>The supply for one row. The drop area lights up while it is carried over it.</summary>
public sealed class Refresh_EE_Game_002InteractionManager : InteractionManager
{
    /// <summary>In seconds. Who has not heard the end of the question plays with the treats before it.</summary>
    private const double LastWords = 6;

    public required OptionType optionType;

    /// <summary>The challenge in which the child brought some to the tray before the game was open, and how many.</summary>
    private (int Challenge, int Count, double Time) early;

    private Refresh_EE_Game_002ChallengeController Game =>
        (Refresh_EE_Game_002ChallengeController)challengeControllerInstance;

    public override void Press()
    {
        Game.thirtySecondtimer = 0;
        base.Press();
    }

    /// <summary>No treat is wrong, so what she brings while the host still asks is served as soon as he has finished.</summary>
    public override void Release()
    {
        if (
            !StaticGameValues.CanClickGameOptions
            && !Game.challengeCompleted
            && Game.targetCollider.Contains(Pointer.Position)
        )
            early = (Game.ChallengeId, early.Challenge == Game.ChallengeId ? early.Count + 1 : 1, Clock.Time);
        base.Release();
    }

    protected override void PickUp()
    {
        Game.HideTutorialHand();
        base.PickUp();
    }

    protected override void OnUpdate()
    {
        if (IsBeingDragged)
        {
            Game.thirtySecondtimer = 0;
            Game.highlightObj.SwitchSoftly(FindDropZone() is not null, 0.15);
        }
        else if (
            early.Count > 0
            && early.Challenge == Game.ChallengeId
            && Clock.Time - early.Time < LastWords
            && !Pointer.IsDown
            && Game is IGameCourse { AwaitsAnswer: true }
        )
        {
            early.Count--;
            PickUp();
            shouldMove = false;
            Game.SetVariablesBeforeAnswerCheck();
            Drop(Game.targetCollider.Owner);
        }
    }

    protected override SceneObject? FindDropZone() =>
        Touches(Game.targetCollider.Owner) ? Game.targetCollider.Owner : null;
}
