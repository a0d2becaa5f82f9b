namespace Tembra.Games.Guided.Game064;

/// <summary>An option that is tapped at first, and dragged once the right one has been tapped.</summary>
public sealed class GP_Game_064_InteractionManager : GameOption<GP_Game_064_ChallengeController>;

/// <summary>
/// The child taps the right one of two options and then drags it into the middle picture, which it completes.
/// </summary>
public sealed class GP_Game_064_ChallengeController : GuidedDragController
{
    public const int LastChallenge = 3;

    public static readonly Vector2 initialPos1 = new(-2.61f, -3.2f);
    public static readonly Vector2 initialPos2 = new(3.32f, -3.2f);
    public static readonly Vector2 initialScale = new(1.1f);

    public required SpriteRenderer middleImage;

    // By challenge: where and how large the right option lands, and the picture from then on.
    public required IReadOnlyList<SceneObject> targetObj;
    public required IReadOnlyList<Sprite> middleImages;

    /// <summary>The right option has been tapped, and is to be dragged now.</summary>
    public bool isDragMode;

    private static readonly PlayRules DraggingRules = PlayRules.GuidedDrag with
    {
        DemoOption = 1,
        RecordsDropTwice = true,
        RefreshesOptionsAfterCorrect = false,
        RefreshesOptionsAtEnd = false,
    };
    private static readonly PlayRules TappingRules = DraggingRules with { WrongAnswers = WrongAnswerRule.Counted };

    public override PlayRules PlayRules => isDragMode ? DraggingRules : TappingRules;

    private SceneObject Target => targetObj[ChallengeId - 1];

    public override void StartChallenge() =>
        Run(async () =>
        {
            CloseOptions();
            await WaitForSecondAsync(FadeSpeed);
            foreach (
                var (option, home) in Options.Select(option => option.interactionObject).Zip([initialPos1, initialPos2])
            )
                (option.Position, option.Scale, option.Picture().Alpha) = (home, initialScale, 0);
            SetMode(GameCategory.OptionSelection);
            base.StartChallenge();
        });

    /// <summary>The child's right tap is no answer yet: it only frees the options to be dragged.</summary>
    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        var isRight = Options[itemSeqId].IsCorrect;
        if (isRight)
            SparkleAt(OptionObject(itemSeqId).Position);
        if (!isRight || IsDemonstrating)
        {
            base.CheckForCorrectAnswer(itemSeqId);
            return;
        }
        ansId = itemSeqId;
        audioManagerInstance.PlaySfxAudios(true);
        SetMode(GameCategory.DragDrop);
    }

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        if (!IsDemonstrating)
            base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
    }

    public void FadeInMiddleOption() => Fade(middleImage, 1);

    /// <summary>Gives the demonstrated option the size of its place.</summary>
    public void ScaleForOpp1() => ScaleCorrectObj(OptionObject(demoAnswerId));

    /// <summary>Celebrates the demonstration's part, or at the end the whole picture.</summary>
    public void SparkleForOpp1()
    {
        if (ChallengeId == 1)
        {
            CompletePicture();
            SparkleAt(Target.Position);
            Fade(OptionObject(0), 0);
        }
        else if (ChallengeId == LastChallenge)
        {
            sparkle?.Owner.Scale = new Vector2(2);
            SparkleAt(Vector2.Zero);
        }
    }

    protected override void Demonstrate(int option) => CheckForCorrectAnswer(option);

    protected override void CarryToTarget(Answer answer) => GlideAndLand(answer, Target.Position, Target.Scale);

    protected override void FillTarget(Answer answer)
    {
        base.FillTarget(answer);
        CompletePicture();
        SparkleAt(Target.Position);
    }

    /// <summary>It lies over its likeness in the picture, and leaves with the other options.</summary>
    protected override void SettleOption(Answer answer) => effectManagerInstance.ResetLayerOfOption(answer.Object);

    protected override Task RefuseDrop(Answer answer)
    {
        SetMode(GameCategory.OptionSelection);
        sparkle?.Stop();
        return base.RefuseDrop(answer);
    }

    /// <summary>The right option goes into the picture by itself.</summary>
    protected override async Task ShowAnswer()
    {
        var right = Options.First(option => option.IsCorrect);
        FadeInOptionSprites(right);
        ScaleCorrectObj(right.interactionObject);
        await right.interactionObject.MoveTo(Target.Position, FadeSpeed);
        CompletePicture();
    }

    private void ScaleCorrectObj(SceneObject option) => option.ScaleTo(Target.Scale, FadeSpeed);

    private void CompletePicture() => (middleImage.Sprite, Target.Active) = (middleImages[ChallengeId - 1], false);

    private void SetMode(GameCategory mode)
    {
        isDragMode = mode == GameCategory.DragDrop;
        foreach (var option in Options.Select(option => option.interactionObject))
        {
            option.Require<GP_Game_064_InteractionManager>().optionType = mode;
            option.Tag = isDragMode ? FocusTags.GameOptionsDD : FocusTags.GameOptionsOS;
        }
    }
}
