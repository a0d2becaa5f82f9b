namespace Tembra.Games.Challenge.Game558;

/// <summary>A card, which a tap hands to the host. So does a child who pulls it to the chart or to anybody.</summary>
public sealed class Game_558_CardInteractionHandler : GameOption<Game_558_ChallengeController>
{
    /// <summary>The challenge that it opens.</summary>
    public required int id;
    public required Game_558_Cards_InteractionManager interactionManager;

    /// <summary>The answer to its question.</summary>
    public Game_558_SignRow Verdict { get; set; } = null!;

    /// <summary>Its picture is in the grid, and it never comes back.</summary>
    public bool isAnswerd;

    public override void Tap() => Pick(isAnswered: false);

    public override void Release()
    {
        if (!Pointer.IsTap && !Get<HitArea>()!.Contains(Pointer.Position))
            Pick(Verdict.Covers(Pointer.Position));
    }

    /// <summary>The child has said what it is before the host could ask. If she is wrong, he still does.</summary>
    public void Judge(Game_558_SignRow verdict) => Pick(isAnswered: verdict == Verdict);

    public void HandOver(bool isAnswered)
    {
        Game.ResumeCard(id);
        interactionManager.OnCardClick(Owner, id, isAnswered);
    }

    private void Pick(bool isAnswered)
    {
        StaticGameValues.StampTouch();
        if (!Owner.IsActive)
            return;
        if (isAnswered)
            Game.PutOnSign(Owner.Picture().Sprite);
        else if (!Game.TakesCards)
            PlayPressEffect();
        Game.PickCard(this, isAnswered);
    }
}
