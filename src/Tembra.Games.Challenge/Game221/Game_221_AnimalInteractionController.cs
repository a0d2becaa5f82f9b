namespace Tembra.Games.Challenge.Game221;

/// <summary>An animal, which a tap chooses. That is no answer yet.</summary>
public sealed class Game_221_AnimalInteractionController : GameOption<Game_221_ChallengeController>
{
    public int animalIndex;

    protected override bool TakesTap =>
        Owner.IsActive
        && StaticGameValues.CanClickGameOptions
        && !Game.Animals[animalIndex].isInteracted
        && !StaticGameValues.IsChallengeCompleted;

    protected override void SubmitTap() => Game.CheckForAnimalSelection(animalIndex);
}
