namespace Tembra.Games.Challenge.Game427;

// The balance: three stacks of bricks on one platform, which sinks as the possum's rises.
public sealed partial class Game_427ChallengeController
{
    private const double MoveTime = 1;
    private const float PossumExtraRise = 2;
    private const int BottomOrder = 11;

    public required AudioClip BrickAudioClip;
    public required AudioClip PlatformAudioClip;

    // What moves is the parent of each, which rests at a height of 0.
    public required SceneObject WeightPlatform;
    public required SceneObject PossumPlatform;

    /// <summary>The farthest that the weight platform sinks.</summary>
    public required float maxYPos;

    /// <summary>The foot of each stack.</summary>
    public required IReadOnlyList<SceneObject> RefPositionsOnPlatform;

    /// <summary>By challenge, where a brick belongs once it has left its stack.</summary>
    public required IReadOnlyList<SceneObject> ParentOfOptions;

    /// <summary>The weight to match, by challenge, with the intro's at 0.</summary>
    public required IReadOnlyList<float> WeightValuesOfOpportunities;

    /// <summary>The weight that takes the weight platform to its limit.</summary>
    private float TotalWeights;

    /// <summary>The weight of all stacks when the platforms last came to rest.</summary>
    private float CurrentWeightInPlatform;

    /// <summary>The next move only clears the balance for a new challenge, and so does not open input.</summary>
    private bool isClearingMove = true;

    private readonly List<Routine> coroutinesRef = [];

    /// <summary>How many moves in a row have gone to the limit.</summary>
    private int movesToLimit;

    private bool hasTippedForEnding;

    // The stacks, each from the bottom up.
    public List<SceneObject> OptionObjList { get; } = [];
    public List<SceneObject> OptionObjList2 { get; } = [];
    public List<SceneObject> OptionObjList3 { get; } = [];

    /// <summary>Where each option lay as the challenge began.</summary>
    public List<Vector2> RefTransforms { get; } = [];

    private float WantedWeight => WeightValuesOfOpportunities[ChallengeId];
    private List<SceneObject>[] Stacks => [OptionObjList, OptionObjList2, OptionObjList3];
    private float Weight => Stacks.SelectMany(stack => stack).Sum(brick => BrickOf(brick).WeightValueOfObj);

    private bool HasJustReachedLimit => movesToLimit == 1;

    public void StartingCoroutines() =>
        MovePlatforms(-WeightsToPosConversion(), WeightsToPosConversionEx(), revrse: false);

    public void StartingCoroitinesReverse() =>
        MovePlatforms(-WeightsToPosConversion(), WeightsToPosConversionEx(), revrse: true);

    public void StartingCoroutinesForEnd()
    {
        hasTippedForEnding = true;
        MovePlatforms(-maxYPos, maxYPos + PossumExtraRise, revrse: true);
    }

    public void RemoveFromListObj(SceneObject brick)
    {
        BrickOf(brick).InThePlatform = false;
        if (!StackOf(brick).Remove(brick))
            return;
        StartingCoroitinesReverse();
        if (ChallengeId > 0)
            brick.Reparent(ParentOfOptions[ChallengeId - 1]);
        Restack(brick);
    }

    /// <summary>Clears the balance.</summary>
    public void RemoveBricks()
    {
        foreach (var brick in Stacks.SelectMany(stack => stack).ToList())
            RemoveFromListObj(brick);
        if (ChallengeId < 1)
            IntroOptionsFadeout();
    }

    public void MoveObjToAPositionEx(Vector2 pos, SceneObject objToMove, bool setOppVariable) =>
        MoveObjToAPosition(pos, objToMove, setOppVariable);

    private void ReadyBalance()
    {
        RefTransforms.Clear();
        RefTransforms.AddRange(Options.Select(option => option.interactionObject.Position));
        (CurrentWeightInPlatform, movesToLimit, isClearingMove) = (0, 0, true);
        CloseOptions();
        TotalWeights = 2 * WantedWeight;
    }

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID)
    {
        effectManagerInstance.ResetLayerOfOption(optionObj);
        optionObj.Scale = effectManagerInstance.initialObjScale;

        // The platform may have moved on while the brick was flying.
        Restack(optionObj);
        StartingCoroutines();
    }

    private static Game_427InteractionManager BrickOf(SceneObject brick) => brick.Require<Game_427InteractionManager>();

    private static void ShowShadow(SceneObject brick, bool isShown) => brick.HomeShadow().Active = isShown;

    protected override void OnEnable()
    {
        base.OnEnable();
        Game_427InteractionManager.OnRemoveFromList += RemoveFromListObj;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Game_427InteractionManager.OnRemoveFromList -= RemoveFromListObj;
    }

    /// <summary>A brick on the platform is no answer yet: only the balance coming to rest can be one.</summary>
    protected override void ScoreCorrectDrop(Answer answer)
    {
        audioManagerInstance.PlayAudioClip(BrickAudioClip);
        PutOnPlatform(answer.Object);
    }

    public void PutOnPlatform(SceneObject brick)
    {
        BrickOf(brick).InThePlatform = true;
        brick.Reparent(WeightPlatform.Parent);
        StackOf(brick).Add(brick);
    }

    protected override void PlaceOption(Answer answer) =>
        TransformAnimation.Fly(answer.Object, CollidingObjPos(answer.Object), withScaling: false, _ => Land(answer));

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        base.ArriveHome(option, reopenInput && !challengeCompleted);
        ShowShadow(option, !challengeCompleted);
    }

    /// <summary>Puts back a brick that the child is holding as the game takes over.</summary>
    private void EmptyHands()
    {
        foreach (var option in Options)
            BrickOf(option.interactionObject).AbandonDrag();
    }

    private void ClearAway(OptionDataContainer option)
    {
        ShowShadow(option.interactionObject, false);
        FadeOutOptionSprites(option, FadeSpeed, 0);
    }

    private static float HalfHeight(SceneObject brick) => brick.Require<Collider>().LocalBounds.Height / 2;

    private static Task MoveObj(SceneObject lift, float height)
    {
        var start = lift.Position;
        return VisualEffetManager.Blend(
            lift,
            MoveTime,
            part => lift.Position = start with { Y = float.Lerp(start.Y, height, part) }
        );
    }

    private List<SceneObject> StackOf(SceneObject brick) => Stacks[BrickOf(brick).PlatformPositionIndexNo - 1];

    /// <summary>Where a brick lies on its stack. Its touch area is twice as high as the brick.</summary>
    private Vector2 CollidingObjPos(SceneObject brick)
    {
        var stack = StackOf(brick);
        var foot = RefPositionsOnPlatform[BrickOf(brick).PlatformPositionIndexNo - 1].Position;
        var below = stack.ElementAtOrDefault(stack.IndexOf(brick) - 1);
        return foot with
        {
            Y = below is null
                ? foot.Y + HalfHeight(brick)
                : below.Position.Y + (HalfHeight(below) + HalfHeight(brick)) / 2,
        };
    }

    private void Restack(SceneObject ofItsKind)
    {
        foreach (var (level, brick) in StackOf(ofItsKind).Index())
        {
            (brick.Position, brick.Require<SortingGroup>().Order) = (CollidingObjPos(brick), BottomOrder + level);
            ShowShadow(brick, level == 0);
        }
    }

    private float WeightsToPosConversion()
    {
        float depth = Weight * maxYPos / TotalWeights;
        movesToLimit = depth >= maxYPos ? movesToLimit + 1 : 0;
        return Math.Min(depth, maxYPos);
    }

    private float WeightsToPosConversionEx() => Math.Min(Weight / TotalWeights, 1) * (maxYPos + PossumExtraRise);

    private void MovePlatforms(float weightHeight, float possumHeight, bool revrse)
    {
        coroutinesRef.ForEach(move => move.Stop());
        coroutinesRef.Clear();
        coroutinesRef.Add(StartRoutine(() => MoveObj(WeightPlatform.Parent!, weightHeight)));
        coroutinesRef.Add(StartRoutine(() => MoveObjOtherObj(PossumPlatform.Parent!, possumHeight, revrse)));
    }

    private async Task MoveObjOtherObj(SceneObject lift, float height, bool revrse)
    {
        await MoveObj(lift, height);
        CurrentWeightInPlatform = Weight;
        if (hasTippedForEnding || (revrse ? Weight == 0 : Weight >= 2 * WantedWeight && HasJustReachedLimit))
            audioManagerInstance.PlayAudioClip(PlatformAudioClip);
        if (!IsUnderWay)
            return;
        if (Weight == WantedWeight)
            Balance();
        else if (isClearingMove)
            isClearingMove = false;
        else
            AcceptOptionInput();
    }

    private void Balance()
    {
        EmptyHands();
        SetVariablesForSkipTime();
        ManageOptionColliderActivation(false);
        foreach (var option in Options.Where(option => !BrickOf(option.interactionObject).InThePlatform))
            ClearAway(option);
        CountSuccess();
        var answer = TapAnswer(0, isCorrect: true);
        RecordAnswer(answer);
        JumpToSpecificTime(FeedbackTime(answer));
    }
}
