/*
 * Connects the scene's glass case, exhibits and glints to the glass behaviour of the base class.
 * The scene must set all four fields when it creates the controller, as the overrides only pass
 * them on. Feedback ends by making the glints opaque.
 */
using Tembra.Games.Challenge.Sets.Showcases;

namespace Tembra.Games.Challenge.Game548;

/// <summary>A right tap puts the other options under glass, and the third wrong one all of them.</summary>
public sealed class Override_Game_548_ChallengeController : GlassController
{
    public required SceneObject Glass;
    public required double[] TimeArray;
    public required SceneObject[] VisibleGameObj;
    public required SceneObject[] CorrectElements;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { Cheer = Cheer.Sparkle | Cheer.Reward };
    protected override SceneObject GlassCase => Glass;
    protected override SceneObject[] Exhibits => VisibleGameObj;

    public void VisibleCorrectElements() => MakeOpaque(CorrectElements);

    protected override void OnFeedbackOver(int challenge) => VisibleCorrectElements();

    /// <summary>
    /// The index of the right answer is passed here, whereas ClearOptions passes AllOptions and
    /// fades the options as well.
    /// </summary>
    protected override void OnCorrect(Answer answer) => StartGlassOn(answer.Index);

    protected override void ClearOptions()
    {
        StartGlassOn(AllOptions);
        FadeAllOptions(FadeSpeed);
    }
}
