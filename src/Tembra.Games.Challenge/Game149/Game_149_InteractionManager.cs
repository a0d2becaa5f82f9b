namespace Tembra.Games.Challenge.Game149;

/// <summary>An option to drag. In challenge 1 some stay where they are, and a tap on them only asks again.</summary>
public sealed class Game_149_InteractionManager : GameOption<Game_149_ChallengeController>
{
    private const int ChallengesWithOneSound = 3;

    public bool isObjectForPromptOnly;

    protected override bool IsDraggable => !(isObjectForPromptOnly && Game.ChallengeId == 1);

    protected override void SubmitTap() => Game.IncorrectAnswerFinished();

    protected override void PlayPickUpSound()
    {
        if (Game.Rules.IsGuidedPractice && Game.ChallengeId <= ChallengesWithOneSound)
            audioManagerInstance.PlayAudioClip(Game.opp4Andopp5AuidoSource);
        else
            base.PlayPickUpSound();
    }
}
