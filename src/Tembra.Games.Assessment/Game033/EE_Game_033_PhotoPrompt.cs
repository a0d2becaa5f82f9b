namespace Tembra.Games.Assessment.Game033;

/// <summary>A press on the photo asks the question again, as one on the host does.</summary>
public sealed class EE_Game_033_PhotoPrompt : Component, IKeyboardTarget
{
    private ChallengeController? challengeControllerInstance;

    public void Tap() => challengeControllerInstance?.PlayHostPrompt();

    protected override void OnCreate() => challengeControllerInstance = World.Find<ChallengeController>();

    protected override void OnPress() => Tap();
}
