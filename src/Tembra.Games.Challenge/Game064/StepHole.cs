namespace Tembra.Games.Challenge.Game064;

/// <summary>A hole that opens once all steps before its own are done, so that the next step can be seen.</summary>
internal sealed class StepHole(int step, Sprite open, Sprite closed) : Component
{
    private ChallengeController? game;

    protected override void OnUpdate()
    {
        game ??= World.Find<ChallengeController>();
        Owner.Picture().Sprite = game?.correctAnsGivenForCurrentChallenge >= step ? open : closed;
    }
}
