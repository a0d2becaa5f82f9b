/*
 * Handles the answers and effects of the gem game. The scene's timeline calls the public methods
 * to bring in the gems, start the boxes and stop the sparkles, while the overrides respond to what
 * the base reports about options and answers. Gem groups are looked up by the current ChallengeId,
 * so the same calls serve every round. At the end, a tap on the monster throws one gem from a list
 * that runs out, and the burst throws a separate set at once.
 */
namespace Tembra.Games.Challenge.Game610;

/// <summary>The child taps the chest that holds the missing gems, and at the end a monster throws gems about.</summary>
public sealed class Game_610_ChallengeController : ChallengeTapController
{
    public const string ThrowTrigger = "Play";
    public const string StopTrigger = "StopWiggle";

    private const double FadeInTime = 0.5;

    // By challenge, the parent of the pictures.
    public required SceneObject[] bottomGems;
    public required SceneObject[] leftCaveGems;

    public required ParticleEmitter bottomGemsSparkle;
    public required ParticleEmitter leftCaveSparkle;
    public required SceneObject monster;
    public required AudioClip gemOutAudio;

    /// <summary>The gems that the monster has yet to throw, one for each tap.</summary>
    public required List<SceneObject> endGameClickableGems;
    public required SceneObject[] endGameGemsBurst;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardAndSound with
        {
            ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
        };

    /// <summary>
    /// These are the children of both groups, numerals and the row's card among them, so code that
    /// walks through them must allow for a missing component, as the ?. below does.
    /// </summary>
    private IEnumerable<SceneObject> Gems => Current(leftCaveGems).Concat(Current(bottomGems));
    private IEnumerable<Animator> Boxes =>
        Options.Select(option => option.interactionObject.Parent!.Require<Animator>());

    public void StartBoxWiggle()
    {
        foreach (var box in Boxes)
            box.Enabled = true;
    }

    public void FadeInBottomOption() => BringIn(bottomGems, bottomGemsSparkle);

    public void FadeInLeftCaveGems()
    {
        PutOut(bottomGemsSparkle);
        BringIn(leftCaveGems, leftCaveSparkle);
    }

    public void StopSparkle() => PutOut(leftCaveSparkle);

    public void TurnExtraOptionsColliderOnOff(bool onoff)
    {
        foreach (var gem in Gems)
            gem.Get<Collider>()?.Enabled = onoff;
    }

    public void StopGemWiggle()
    {
        foreach (var gem in Gems)
            gem.Get<Game_610_GemsWiggle>()?.ResetRotation();
    }

    public void PlayEndGameParticles()
    {
        // Once the list is empty, a tap brings neither gem nor sound. A gem leaves the list before
        // it is thrown, so it is not picked twice.
        if (endGameClickableGems.Count == 0)
            return;
        var gem = Chance.Pick(endGameClickableGems);
        endGameClickableGems.Remove(gem);
        Throw(gem);
    }

    public void PlayEndGameGemBurst() => Throw(endGameGemsBurst);

    protected override void OnOptionsShown(int challenge) => FadeInBottomOption();

    protected override void OnAnswer(Answer answer)
    {
        // Right or wrong, an answer ends the jiggle. The animators stay on until the scene resets
        // them for the next round.
        foreach (var box in Boxes)
            box.SetTrigger(StopTrigger);
    }

    /// <summary>
    /// The scene opens the gems again after the wrong answer's feedback.
    /// </summary>
    protected override void OnWrong(Answer answer) => TurnExtraOptionsColliderOnOff(false);

    protected override void OnLost(int challenge) => StopGemWiggle();

    private static void PutOut(ParticleEmitter sparkles)
    {
        sparkles.Stop();
        sparkles.Clear();
    }

    private IReadOnlyList<SceneObject> Current(SceneObject[] groups) => groups[ChallengeId - 1].Children;

    private void BringIn(SceneObject[] groups, ParticleEmitter sparkles)
    {
        FadeEach(Current(groups), 1, FadeInTime);
        // Sparkles that are already playing are not started again.
        if (!sparkles.IsPlaying)
            sparkles.Play();
    }

    /// <summary>
    /// One gem or the whole burst, the sound plays once.
    /// </summary>
    private void Throw(params SceneObject[] gems)
    {
        audioManagerInstance.PlayAudioClip(gemOutAudio);
        foreach (var gem in gems)
            gem.Require<Animator>().SetTrigger(ThrowTrigger);
    }
}
