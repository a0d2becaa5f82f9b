namespace Tembra.Games.Guided.Sets.TileSums;

/// <summary>
/// The child writes a sum by carrying number tiles into its slots, and hands it in with the green button. Challenge 1
/// is shown, challenge 2 goes step by step, and in challenge 3 every tile is on offer.
/// </summary>
public abstract class TileSumController : ChallengeController
{
    public const int ChallengeCount = 3;
    public const int SteppedChallenge = 2;
    public const int FreeChallenge = 3;
    protected const double FadeTime = 0.35;
    protected const float Dimmed = 0.3f;
    private const float approachSpeed = 2;

    private readonly Poof poolObject = new(size: 0.8f);

    protected abstract IReadOnlyList<NumberTile> Tiles { get; }
    protected static readonly PlayRules TileSumRules = PlayRules.Plain with { WrongAnswers = WrongAnswerRule.Counted };

    public override PlayRules PlayRules => TileSumRules;
    private Pulser Pulser => field ??= new(this, approachSpeed);

    public void StartPulse(SceneObject pulseObject) => Pulser.StartPulse(pulseObject);

    public SceneObject? StopPulse() => Pulser.StopPulse();

    public void PlayPoof(SceneObject tile)
    {
        poolObject.PlayAt(tile.Position);
        audioManagerInstance.PlayAudioClip(Sounds.Poof);
    }

    /// <summary>What was carried goes in a poof, and is back in its place at once.</summary>
    public void Vanish(SceneObject carried, bool reopenInput)
    {
        PlayPoof(carried);
        ArriveHome(carried, reopenInput);
    }

    public override void StartEndGameAnimation()
    {
        UpdateSuccessfullCompleteChallenges();
        base.StartEndGameAnimation();
    }

    public void UpdateSuccessfullCompleteChallenges() =>
        uniGameControllerInstance.successfullCompleteChallenges = ChallengeCount;

    /// <summary>Only the green button completes a challenge.</summary>
    protected override void CountCorrectAnswer(Answer answer) => correctAnsGivenForCurrentChallenge++;

    /// <summary>Only the tiles of the answer stay bright.</summary>
    protected override void ClearMistakes()
    {
        foreach (var tile in Tiles)
            FadeTile(
                tile,
                Options.Any(option => option.IsCorrect && option.interactionObject == tile.dragDigit.Owner) ? 1 : Dimmed
            );
    }

    /// <param name="skip">The tile that stays bright; -1 for none.</param>
    protected void FadeTiles(float alpha, int skip = -1)
    {
        foreach (var (index, tile) in Tiles.Index())
            FadeTile(tile, index == skip ? 1 : alpha);
    }

    private void FadeTile(NumberTile tile, float alpha)
    {
        Fade(tile.digitBox, alpha, FadeTime);
        Fade(tile.optionDigit, alpha, FadeTime);
        Fade(tile.dragDigit, alpha == 1 ? 1 : 0, FadeTime);
    }

    protected void OfferTiles(Func<int, bool> isOffered)
    {
        foreach (var (index, tile) in Tiles.Index())
            tile.CanBeTaken = isOffered(index);
    }

    /// <summary>Only what is fully lit can be tapped.</summary>
    protected void FadeGroup(IEnumerable<SpriteRenderer> group, float alpha)
    {
        foreach (var thing in group)
        {
            Fade(thing, alpha, FadeTime);
            thing.Owner.Require<Collider>().Enabled = alpha == 1;
        }
    }

    protected static void Still(IEnumerable<SpriteRenderer> group)
    {
        foreach (var thing in group)
            thing.Owner.Require<RockingButton>().ResetRotation();
    }
}
