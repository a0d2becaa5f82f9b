namespace Tembra.Games.Assessment.Game033;

/// <summary>The tapped option goes poof, and then so does the animal in the photo, to make way for the next.</summary>
public sealed class EE_Game_033_Overriding_Script : CheckUpController
{
    private const int OpportunityOfTheCharacterPoof = 5;

    public required ParticleEmitter sparkle;
    public required AudioClip dissaperingPoof;

    /// <summary>By opportunity.</summary>
    public required Sprite[] animalSprites;
    public required SpriteRenderer animalSpriteRenderer;

    // Each plays whenever it is shown.
    public required SceneObject animalPoof;
    public required SceneObject optionPoof;
    public required SceneObject characterPoof;

    /// <summary>The seconds for which the poof hides the animal before it changes.</summary>
    public float FadeTimevalue = 0.4f;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { EveryAnswerCounts = true };

    protected override void OnAnswer(Answer answer) => sparkle.PlayAt(answer.Object.Position);

    /// <summary>An opportunity that timed out has not changed the animal.</summary>
    protected override void OnChallengeStarting(int challenge) =>
        animalSpriteRenderer.Sprite = animalSprites[challenge - 1];

    public void FadeAllOptionsAndPoof()
    {
        optionPoof.Position = OptionObject(ansId).Position;
        FadeAllOptions(FadeSpeed);
        (animalPoof.Active, optionPoof.Active, characterPoof.Active) = (false, true, false);
        sparkle.Stop();
    }

    public void Opp5Poof() => animalPoof.Active = characterPoof.Active = true;

    public override void EECorrectAnswerFinished() =>
        Run(async () =>
        {
            if (ChallengeId == OpportunityOfTheCharacterPoof)
                characterPoof.Active = false;
            timeLineControllerInstance.Pause();
            if (ChallengeId < challengeInfoHolder.Count)
                await ChangeAnimal();
            base.EECorrectAnswerFinished();
        });

    private async Task ChangeAnimal()
    {
        (animalPoof.Active, optionPoof.Active) = (true, false);
        audioManagerInstance.PlayAudioClip(dissaperingPoof);
        await WaitForSecondAsync(FadeTimevalue);
        animalSpriteRenderer.Sprite = animalSprites[ChallengeId];
    }
}
