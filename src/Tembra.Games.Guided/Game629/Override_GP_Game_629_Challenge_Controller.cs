using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game629;

/// <summary>
/// Above the options lies a book, which reads its page again when tapped and shows each right answer.
/// </summary>
public sealed class Override_GP_Game_629_Challenge_Controller : GivenController
{
    public required ParticleEmitter particleSystemNew;

    /// <summary>By challenge, the answer as the book shows it.</summary>
    public required SceneObject[] fadeObject;

    /// <summary>By challenge.</summary>
    public required double[] jumpTimeBookPrompt;

    public override PlayRules PlayRules { get; } = QuietRules with { ThirdWrongAnswer = GiveUpRule.PassedQuietly };

    public void JumpToBookPrompt()
    {
        JumpToSpecificTime(jumpTimeBookPrompt[ChallengeId - 1]);
    }

    public void FadeInBookAnsImg()
    {
        particleSystemNew.Play();
        fadeObject[ChallengeId - 1].Active = true;
    }

    protected override void OnChallengeStarting(int challenge)
    {
        base.OnChallengeStarting(challenge);
        particleSystemNew.Stop();
    }
}
