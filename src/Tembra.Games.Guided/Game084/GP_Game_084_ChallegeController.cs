namespace Tembra.Games.Guided.Game084;

/// <summary>
/// The right option flies to its challenge's slot and stays there, also when the challenge is given up.
/// </summary>
public sealed class GP_Game_084_ChallegeController : GuidedController
{
    private const double FlightDelay = 0.25;
    private const double FadeTime = 0.5;

    public required ParticleEmitter sparkles;
    public required OptionsRelatedSprites optionsRelatedSprites;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Demonstration = Demonstration.None,
            Cheer = Cheer.None,
            SkipFadeTime = 0.75,
        };
    private SpriteRenderer Slot => optionsRelatedSprites.correctAnswerSprite[ChallengeId - 1];

    public void FadeInObj(SpriteRenderer sprite) => Fade(sprite, 1, FadeTime);

    public override void FadeInAllOptions() => FadeOptions(_ => true, FadeTime, 1);

    /// <param name="setOppVariable">The child has tapped it, so it arrives with sparkles and a sound.</param>
    public override void MoveObjToAPosition(Vector2 pos, SceneObject objToMove, bool setOppVariable)
    {
        var home = objToMove.LocalPosition;
        TransformAnimation.Fly(
            objToMove,
            pos,
            withScaling: false,
            option =>
            {
                Blank(option.Picture());
                option.LocalPosition = home;
                CompleteAnimation(pos, setOppVariable);
            }
        );
    }

    protected override async Task AfterTapScored(Answer answer)
    {
        if (!answer.IsCorrect)
            return;
        timeLineControllerInstance.Pause();
        if (ChallengeId > 1)
            await WaitForSecondAsync(FlightDelay);
        MoveObjToAPosition(Slot.Owner.Position, answer.Object, true);
    }

    protected override Task ShowAnswer()
    {
        MoveObjToAPosition(Slot.Owner.Position, Options.Last(option => option.IsCorrect).interactionObject, false);
        return WaitForSecondAsync(FadeSpeed);
    }

    private void CompleteAnimation(Vector2 pos, bool shouldPlaySparkles)
    {
        Slot.Color = Color.White;
        Blank(optionsRelatedSprites.optionHighlight[ChallengeId - 1]);
        if (!shouldPlaySparkles)
            return;
        sparkles.PlayAt(pos);
        audioManagerInstance.PlaySfxAudios(true);
    }
}

/// <summary>By challenge, the answer's picture at its slot, and the highlight of the slot while it is empty.</summary>
public sealed record OptionsRelatedSprites(SpriteRenderer[] correctAnswerSprite, SpriteRenderer[] optionHighlight);
