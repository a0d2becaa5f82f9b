using Tembra.Games.Challenge.Sets.AnimalSums;

namespace Tembra.Games.Challenge.Game601;

/// <summary>What one challenge shows in and around its first two boxes, and the animals that they count.</summary>
public sealed record EquationBox(Sprite[] EquationboxSprites, SceneObject[] Animals, Sprite[] AnsBoxBorderSprite);

/// <summary>
/// A sum of two groups. After three wrong tiles in a row the game fills a box itself, and skips once that is the last.
/// </summary>
public sealed class Override_Game_601_ChallengeController : AnimalSumController
{
    private const int Groups = 2;

    /// <summary>Its groups are equal, so one tile fills two boxes.</summary>
    private const int DoubleChallenge = 4;

    public required FigureMaterial Game_601_Material;

    /// <summary>The two signs, and then the boxes.</summary>
    public required List<SpriteRenderer> EquationBoxSprite;

    /// <summary>By challenge.</summary>
    public required List<EquationBox> equationBox;

    /// <summary>The first challenge's first mistake has been made.</summary>
    private bool hasErredInFirst;

    /// <summary>How many boxes the game has filled in this challenge.</summary>
    private int boxesFilledByGame;

    public override bool HasAllCorrectAnswers => FilledBoxes >= Rules.totalCorrectOptionsInEachChallenge;

    /// <summary>The third mistake has had the last box filled.</summary>
    protected override bool LiesRightly => GivesUp && FilledBoxes >= Groups;

    protected override List<SpriteRenderer> Equation => EquationBoxSprite;
    protected override SceneObject[] Animals => Sum.Animals;
    protected override bool ReusesTiles => ChallengeId == DoubleChallenge;
    protected override bool ReopensAfterMistake => ChallengeId != 1 || hasErredInFirst;
    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries;

    private EquationBox Sum => equationBox[ChallengeId - 1];
    private int FilledBoxes => correctAnsGivenForCurrentChallenge + boxesFilledByGame;

    public void FadeAvatar(bool fadeout) => FigureMaterial.Fade(this, fadeout, Game_601_Material);

    protected override void OnChallengeStarting(int challenge)
    {
        StartSum(Sum.EquationboxSprites, Sum.AnsBoxBorderSprite);
        boxesFilledByGame = 0;
    }

    protected override bool IsPlaced(Answer answer) => answer.Target!.isOccupied;

    /// <summary>Any right drop, even of a tile that is in its box already, starts the count of mistakes anew.</summary>
    protected override void SettleOption(Answer answer)
    {
        wrongAnsGivenCount = 0;
        base.SettleOption(answer);
    }

    protected override async Task RefuseDrop(Answer answer)
    {
        await base.RefuseDrop(answer);
        hasErredInFirst |= answer.Challenge == 1;
    }

    protected override async Task OnThirdMistake()
    {
        var isLastBox = FilledBoxes >= Groups;
        FillOneBox();
        if (isLastBox)
        {
            PauseTimeline();
            await base.OnThirdMistake();
            return;
        }
        wrongAnsGivenCount = 0;
        boxesFilledByGame++;
        WaitForAnswer();
    }

    private void FillOneBox()
    {
        var answer = Options
            .SelectMany(
                (option, index) =>
                    option.targetObjData.Select(box => new Answer(
                        ChallengeId,
                        index,
                        option,
                        option.IsCorrect && box.isCorrectTarget,
                        box
                    ))
            )
            .First(answer => answer.IsCorrect && !IsPlaced(answer));
        Claim(answer);
        FillTarget(answer);
    }
}
