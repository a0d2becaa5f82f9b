using Tembra.Games.Sets.Yards;

namespace Tembra.Games.Challenge.Game069;

/// <summary>An animal tells by its host where it belongs, even if he is speaking of something else as it is picked up.</summary>
public sealed class Game_069_InteractionManager : YardAnimal
{
    protected override void PlayPickUpSound()
    {
        base.PlayPickUpSound();
        ((Game_069_ChallengeController)challengeControllerInstance).AskFor(sequanceId);
    }
}
