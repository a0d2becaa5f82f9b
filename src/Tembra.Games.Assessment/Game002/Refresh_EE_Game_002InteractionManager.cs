namespace Tembra.Games.Assessment.Game002;

public enum OptionType
{
    TopRow,
    BottomRow,
}

/// <summary>The supply for one row. The drop area lights up while it is carried over it.</summary>
public sealed class Refresh_EE_Game_002InteractionManager : InteractionManager
{
    public required OptionType optionType;

    private Refresh_EE_Game_002ChallengeController Game =>
        (Refresh_EE_Game_002ChallengeController)challengeControllerInstance;

    public override void Press()
    {
        Game.thirtySecondtimer = 0;
        base.Press();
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
    }

    protected override SceneObject? FindDropZone() =>
        Touches(Game.targetCollider.Owner) ? Game.targetCollider.Owner : null;
}
