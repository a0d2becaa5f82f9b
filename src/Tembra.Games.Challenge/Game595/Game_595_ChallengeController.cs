namespace Tembra.Games.Challenge.Game595;

/// <summary>The child matches a reference picture, and may do so while the question is still playing out.</summary>
public sealed class Game_595_ChallengeController : ChallengeTapController
{
    public required SceneObject mainRefImageObject;

    /// <summary>One for each challenge, and then the closing picture.</summary>
    public required Sprite[] referenceObjectSprites;

    public override PlayRules PlayRules { get; } = PlayRules.RewardAndSound with { ThirdWrongAnswer = null };

    public override void QuestionFinished() => AcceptOptionInput();

    public void UpdateReferenceImage() => ShowReference(ChallengeId - 1);

    public void UpdateOutroImage() => ShowReference(ChallengeId);

    protected override void OnChallengeStarting(int challenge) => UpdateReferenceImage();

    private void ShowReference(int index)
    {
        if (referenceObjectSprites.ElementAtOrDefault(index) is { } picture)
            mainRefImageObject.Picture().Sprite = picture;
    }
}
