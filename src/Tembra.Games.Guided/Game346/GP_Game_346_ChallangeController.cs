/*
 * Fades the towels and shells of the current challenge in and out. The arrays hold the towels too,
 * so a towel always fades together with the shells on it. FadeInAllShells is called by signal with
 * each question, and the overrides choose between the wrong towel's things and everything.
 */
namespace Tembra.Games.Guided.Game346;

/// <summary>
/// Shells lie on a blue and a green towel. A right answer takes the other towel away, and a skip both.
/// </summary>
public sealed class GP_Game_346_ChallangeController : GuidedController
{
    private const double FadeTime = 0.35;
    private const double ShellFadeOutTime = 0.7;

    public required SceneObject blueTowel;
    public required SceneObject greenTowel;

    // By challenge, with the towels on which they lie.
    public required SceneObject[] opp1BlueTowelShells;
    public required SceneObject[] opp1AllShells;
    public required SceneObject[] opp2GreenTowelShells;
    public required SceneObject[] opp2AllShells;
    public required SceneObject[] opp3BlueTowelShells;
    public required SceneObject[] opp3AllShells;

    public override PlayRules PlayRules { get; } = PlayRules.SlowSkip with { WrongWiggle = WiggleMoment.AfterScore };

    /// <summary>
    /// Wrong is the towel that isn't the answer: blue, green, blue. Outside the three challenges
    /// both are empty, and the fades do nothing.
    /// </summary>
    private (SceneObject[] All, SceneObject[] Wrong) Shells =>
        ChallengeId switch
        {
            1 => (opp1AllShells, opp1BlueTowelShells),
            2 => (opp2AllShells, opp2GreenTowelShells),
            3 => (opp3AllShells, opp3BlueTowelShells),
            _ => ([], []),
        };

    public void FadeInAllShells() => Array.ForEach(Shells.All, shell => Fade(shell, 1, FadeTime));

    /// <summary>
    /// Goes by the optionId that the scene gives each towel, 0 for blue.
    /// </summary>
    protected override SceneObject WiggleTarget(int option) =>
        Options[option].interactionOptionData.optionId == 0 ? blueTowel : greenTowel;

    protected override void FadeRemainingOptions(Answer answer) => FadeOut(Shells.Wrong);

    protected override void ClearMistakes() => FadeOut(Shells.Wrong);

    protected override void ClearOptions() => FadeOut(Shells.All);

    private void FadeOut(SceneObject[] shells) => Array.ForEach(shells, shell => Fade(shell, 0, ShellFadeOutTime));
}
