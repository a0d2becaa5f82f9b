using Tembra.Games.Guided.Sets.MiddleCards;

namespace Tembra.Games.Guided.Game612;

/// <summary>The question mark of one challenge's sum, what takes its place, and the fruits to count.</summary>
public sealed record GP_Game_566_TreeFruitsAndEquations(
    SpriteRenderer questionmark,
    Sprite answer,
    SceneObject[] fruitsleftOnTree
);

/// <summary>
/// Fruits are picked from a tree into a basket, whose equation takes the right answer in place of its question mark.
/// </summary>
public sealed class Override_GP_Game_612_ChallengeController : CardsController
{
    private const double AnswerDelay = 0.1;
    private const float ShakeReach = 0.2f;
    private const float Counted = 1.25f;
    private const double SwellTime = 0.25;

    private static readonly AnimationClip WiggleOptionVertically = new AnimationClip("shake", 0.4f).Move(
        "",
        (0, 0, 0),
        (0.05f, -ShakeReach, 0),
        (0.15f, ShakeReach, 0),
        (0.25f, -ShakeReach, 0),
        (0.35f, ShakeReach, 0),
        (0.4f, 0, 0)
    );

    /// <summary>By challenge.</summary>
    public required GP_Game_566_TreeFruitsAndEquations[] fruitsAndEqations;

    public required Poof answerAnimator;
    public required ParticleEmitter sparkleForAnswer;

    /// <summary>The next of the fruits left on the tree to be shaken.</summary>
    private int wiggleId;

    protected override PlayRules CardRules { get; } =
        MiddleCardRules with
        {
            HintMoments = HintMoments.AfterQuestion,
            SkipFadeTime = 0.6,
            HintTime = 0.65,
        };

    private GP_Game_566_TreeFruitsAndEquations Current => fruitsAndEqations[ChallengeId - 1];

    /// <summary>What has been counted stays larger.</summary>
    public void WiggleFruits()
    {
        if (Current.fruitsleftOnTree is not [_, ..] left)
            return;
        var counted = left[wiggleId++ % left.Length];
        counted.Play(WiggleOptionVertically);
        counted.ScaleTo(Counted, SwellTime).Ease(Ease.OutBack);
    }

    protected override void OnChallengeStarting(int challenge) => wiggleId = 0;

    protected override async Task ShowAnswer()
    {
        await base.ShowAnswer();
        await ChangeAnswerSprite();
    }

    private async Task ChangeAnswerSprite()
    {
        answerAnimator.Play();
        await WaitForSecondAsync(AnswerDelay);
        Current.questionmark.Sprite = Current.answer;
        await WaitForSecondAsync(AnswerDelay);
        sparkleForAnswer.PlayAt(Current.questionmark.Owner.Position);
    }
}
