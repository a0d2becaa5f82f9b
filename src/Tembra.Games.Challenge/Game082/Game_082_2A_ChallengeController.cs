using Tembra.Art.Children;

namespace Tembra.Games.Challenge.Game082;

/// <summary>The right answer glides onto its spot, after the third wrong one by itself.</summary>
public sealed class Game_082_2A_ChallengeController : ChallengeTapController
{
    private const double SetUpDelay = 0.15;
    private const double GlideTime = 0.3;
    private const double EndFadeTime = 0.2;
    private const int Hops = 2;
    private const float HopHeight = 0.5f;
    private const double RiseTime = 0.05;
    private const double FallTime = 0.1;

    /// <summary>Shows the shadow.</summary>
    public required SpriteRenderer middleGameObject;
    public required SpriteRenderer[] endgameGameObjects;

    /// <summary>By challenge.</summary>
    public required Sprite[] middleSprites;

    private Vector2 initialPos1;
    private Vector2 initialPos2;

    /// <summary>The spot that the last right answer has covered.</summary>
    private SceneObject? dotObj;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
        };

    protected override void OnChallengeStarting(int challenge) =>
        After(
            SetUpDelay,
            () =>
            {
                dotObj?.Active = true;
                (OptionObject(0).Position, OptionObject(1).Position) = (initialPos1, initialPos2);
                middleGameObject.Sprite = middleSprites[challenge - 1];
            }
        );

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        ShowSideAvatar();
        PlayAvatarAnimation(ChildMoves.LookUp);
    }

    public void EndGameObjectFadeIn() => FadeEach(endgameGameObjects, 1, EndFadeTime);

    public void StartHopping(SceneObject thing) => StartRoutine(() => HopOption(thing));

    protected override void OnCreate()
    {
        base.OnCreate();
        var first = challengeInfoHolder[0].optionInfoHolder;
        (initialPos1, initialPos2) = (first[0].interactionObject.Position, first[1].interactionObject.Position);
    }

    protected override void SparkleFor(Answer answer) =>
        StartRoutine(async () =>
        {
            await TransportAnswer(answer.Option);
            sparkle?.PlayAt(dotObj!.Position);
        });

    protected override Task ShowAnswer() => TransportAnswer(Options.First(option => option.IsCorrect));

    private static async Task HopOption(SceneObject thing)
    {
        var ground = thing.Position;
        for (var hop = 0; hop < Hops; hop++)
        {
            await thing.GlideTo(ground + HopHeight * Vector2.UnitY, RiseTime);
            await thing.GlideTo(ground, FallTime);
        }
    }

    private async Task TransportAnswer(OptionDataContainer option)
    {
        var spot = option.targetObjData[0].targetObject!;
        await option.interactionObject.GlideTo(spot.Position, GlideTime);
        (dotObj, spot.Active) = (spot, false);
    }
}
