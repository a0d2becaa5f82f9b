namespace Tembra.Games.Challenge.Game558;

/// <summary>A card, which a tap hands to the host. So does a child who pulls it to the chart or to anybody.</summary>
public sealed class Game_558_CardInteractionHandler : GameOption<Game_558_ChallengeController>
{
    /// <summary>The challenge that it opens.</summary>
    public required int id;
    public required Game_558_Cards_InteractionManager interactionManager;

    /// <summary>Its picture is in the grid, and it never comes back.</summary>
    public bool isAnswerd;

    public override void Tap()
    {
        if (!Owner.IsActive || !Game.questionFinished || Game.challengeCompleted)
            return;
        Game.ResumeCard(id);
        interactionManager.OnCardClick(Owner, id);
    }

    public override void Release()
    {
        if (!Pointer.IsTap && !Get<HitArea>()!.Contains(Pointer.Position))
            Tap();
    }
}
