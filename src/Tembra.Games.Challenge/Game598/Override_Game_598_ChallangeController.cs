using Tembra.Games.Challenge.Sets.AnimalSums;

namespace Tembra.Games.Challenge.Game598;

/// <summary>A sum of three groups. The third wrong tile ends its challenge.</summary>
public sealed class Override_Game_598_ChallangeController : AnimalSumController
{
    public const int Groups = 3;

    public required FigureMaterial Game_598_Material;

    /// <summary>The three signs, and then the boxes.</summary>
    public required List<SpriteRenderer> AnswerBoxSpriteRenderer;

    /// <summary>By challenge.</summary>
    public required List<CalculationBox> calculationBox;

    /// <summary>By challenge, what the host says of its groups.</summary>
    public required AudioClip[] counts;

    protected override List<SpriteRenderer> Equation => AnswerBoxSpriteRenderer;
    protected override SceneObject[] Animals => Sum.animals;
    protected override bool ReopensAfterMistake => wrongAnsGivenCount == WrongAnswerLimit - 1;
    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries;

    private CalculationBox Sum => calculationBox[ChallengeId - 1];

    public void HandGestureRequiredbool(bool handGestureRequired) =>
        Owner.Require<CharacterAnimator>().IsHandGestureRequired = handGestureRequired;

    public void HandGestureTurnOff() => HandGestureRequiredbool(false);

    public void FadeAvatarAndHost(bool fadeout) => FigureMaterial.Fade(this, fadeout, Game_598_Material);

    /// <summary>The groups are counted aloud while their numbers are put in place.</summary>
    protected override async Task ShowAnswer()
    {
        var count = counts[ChallengeId - 1];
        audioManagerInstance.PlayAudioClipForLipSync(count);
        var answer = base.ShowAnswer();
        await WaitForSecondAsync(count.Length);
        await answer;
    }

    protected override void OnChallengeStarting(int challenge) =>
        StartSum(Sum.equationboxSprites, Sum.ansBoxBorderSprite);
}
