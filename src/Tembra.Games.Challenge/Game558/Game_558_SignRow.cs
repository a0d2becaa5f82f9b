namespace Tembra.Games.Challenge.Game558;

/// <summary>
/// A verdict may also be given on the sign: by a tap on the row where the host's card belongs, or by pulling it there. It may
/// as well be brought to a card, and follow one that is still to be handed over.
/// </summary>
public sealed class Game_558_SignRow : Component
{
    public required Bounds area;

    private Game_558_ChallengeController Game => field ??= World.Find<Game_558_ChallengeController>()!;

    private static bool IsOtherCard => Pointer.LastTarget?.Get<Game_558_CardInteractionHandler>() is not null;

    protected override void OnUpdate()
    {
        if (!Pointer.WentUp || IsOtherCard)
            return;
        if (Covers(Pointer.PressedAt) && Game.CardAt(Pointer.Position) is { } card)
            card.Judge(this);
        else if (Covers(Pointer.Position) && Game.EarlyCard is { } early)
            early.Judge(this);
        else if (Game.HoldsACard && area.Contains(Pointer.Position))
            Owner.Require<InteractionManager>().Tap();
    }

    /// <summary>Whether that is on the row or on its button.</summary>
    public bool Covers(Vector2 point) => area.Contains(point) || Owner.Require<HitArea>().Contains(point);
}
