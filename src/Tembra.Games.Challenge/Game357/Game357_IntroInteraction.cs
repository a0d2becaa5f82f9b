namespace Tembra.Games.Challenge.Game357;

/// <summary>A thing in the story. While the timeline has its collider on, a tap on it plays the next segment.</summary>
public sealed class Game357_IntroInteraction(Game357_ChallengeOverrideScript IntroInstance) : Tappable
{
    public override bool IsOpen =>
        Owner.IsActive && Owner.Require<Collider>().Enabled && StaticGameValues.CanClickGameOptions;

    protected override void Act()
    {
        Owner.Require<Collider>().Enabled = false;
        IntroInstance.takeInput();
    }
}
