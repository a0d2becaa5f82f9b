namespace Tembra.Games.Challenge.Game558;

/// <summary>
/// A verdict may also be given on the sign: by a tap on the row where the host's card belongs, or by pulling it there.
/// </summary>
public sealed class Game_558_SignRow : Component
{
    public required Bounds area;

    private Game_558_ChallengeController Game => field ??= World.Find<Game_558_ChallengeController>()!;

    protected override void OnUpdate()
    {
        if (Pointer.WentUp && Game.HoldsACard && !IsOtherCard && area.Contains(Pointer.Position))
            Owner.Require<InteractionManager>().Tap();
    }

    private static bool IsOtherCard => Pointer.LastTarget?.Get<Game_558_CardInteractionHandler>() is not null;
}
