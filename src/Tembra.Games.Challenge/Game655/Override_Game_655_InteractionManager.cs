namespace Tembra.Games.Challenge.Game655;

public enum Game_655_InteractionType
{
    GameOption,
    ExtraOption,
}

/// <summary>An answer, or a picture that a tap sends to its place.</summary>
public sealed class Override_Game_655_InteractionManager : GameOption<Override_Game_655_ChallengeController>
{
    /// <summary>Of a plant. Who sets its foot into the soil has her finger that much above the pot.</summary>
    private const float PlantHeight = 1.1f;

    public Game_655_InteractionType interactionType;

    protected override bool TakesTap => interactionType == Game_655_InteractionType.ExtraOption || base.TakesTap;

    /// <summary>A plant may as well be pulled to a pot.</summary>
    public override void Release()
    {
        base.Release();
        if (
            interactionType == Game_655_InteractionType.ExtraOption
            && !Pointer.IsTap
            && Array.Find(Game.Pots, IsUnderPlant) is { } pot
        )
            Game.CheckForDragDropObject(Owner, pot);
    }

    private static bool IsUnderPlant(SceneObject pot) =>
        pot.Picture().Bounds is var place
        && (place.Contains(Pointer.Position) || place.Contains(Pointer.Position - PlantHeight * Vector2.UnitY));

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
