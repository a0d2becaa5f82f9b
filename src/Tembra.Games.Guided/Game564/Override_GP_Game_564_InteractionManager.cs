namespace Tembra.Games.Guided.Game564;

/// <summary>Something to give to a friend. The paper, which rocks as a hint, keeps still while it is held.</summary>
public sealed class Override_GP_Game_564_InteractionManager : InteractionManager
{
    public const string HintedName = "Paper_Scissors";

    public OptionType optionType;

    /// <summary>Whom the demonstration gives it to.</summary>
    public SceneObject? FirstAnsCharacter;

    public enum OptionType
    {
        Helmet,
        Bike,
    }

    private Override_GP_Game_564_ChallengeController Game =>
        (Override_GP_Game_564_ChallengeController)challengeControllerInstance;

    public void CheckAnswerForFirstOpp()
    {
        effectManagerInstance.RememberHome(Owner);
        Game.CheckForDDCorrectAnswer(Owner, FirstAnsCharacter, sequanceId);
    }

    protected override void PickUp()
    {
        if (Owner.Name == HintedName)
            Game.StopInfiniteWiggle();
        base.PickUp();
    }

    protected override void Cancel()
    {
        base.Cancel();
        shouldMove = false;
        if (Owner.Name == HintedName)
            Game.InfiniteWiggle(Owner);
    }

    protected override void Drop(SceneObject? zone)
    {
        base.Drop(zone);
        if (Owner.Name == HintedName && Option?.IndexOfTarget(zone) < 0)
            Game.InfiniteWiggle(Owner);
    }
}
