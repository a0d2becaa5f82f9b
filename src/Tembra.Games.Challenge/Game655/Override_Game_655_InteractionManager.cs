namespace Tembra.Games.Challenge.Game655;

public enum Game_655_InteractionType
{
    GameOption,
    ExtraOption,
}

/// <summary>An answer, or a picture that a tap sends to its place.</summary>
public sealed class Override_Game_655_InteractionManager : GameOption<Override_Game_655_ChallengeController>
{
    public Game_655_InteractionType interactionType;

    protected override bool TakesTap => interactionType == Game_655_InteractionType.ExtraOption || base.TakesTap;

    /// <summary>A plant may as well be pulled to a pot.</summary>
    public override void Release()
    {
        base.Release();
        if (
            interactionType == Game_655_InteractionType.ExtraOption
            && Array.Find(Game.Pots, Pulling.IsPulledOnto) is { } pot
        )
            Game.CheckForDragDropObject(Owner, pot);
    }

    protected override void SubmitTap()
    {
        if (interactionType == Game_655_InteractionType.ExtraOption)
            Game.CheckForDragDropObject(Owner);
        else
            base.SubmitTap();
    }
}

/// <summary>The arrows reach the pictures only once the game has asked for them.</summary>
public sealed class Override_Game_655_KeyboardAccessibility(
    Override_Game_655_ChallengeController override_Game_655_ChallengeController
) : StageKeyboard
{
    protected override bool SkipsExtraOption(SceneObject obj) =>
        base.SkipsExtraOption(obj) || !override_Game_655_ChallengeController.canTouchAOptions;
}
