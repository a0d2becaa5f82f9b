using Tembra.Games.Guided.Game585;

namespace Tembra.Games.Guided.Game597;

/// <summary>A right answer, which has no sound, shows a green frame of its own. The second option is the one that rocks.</summary>
public sealed class Override_GP_Game_597_ChallengeController : Override_GP_Game_585_ChallengeController
{
    /// <summary>By option.</summary>
    public new required SceneObject[] greenFrame;

    public override int? HintedOption => 1;

    public override PlayRules PlayRules { get; } = PlayRules.FullMarks with { Cheer = Cheer.Reward };

    public void UpdateFrameSprite(int index) => greenFrame[index].Active = true;

    protected override void ResetOptions(int challenge)
    {
        base.ResetOptions(challenge);
        foreach (var frame in greenFrame)
            frame.Active = false;
    }

    protected override void OnCorrect(Answer answer) => UpdateFrameSprite(answer.Index);
}
