namespace Tembra.Games.Challenge.Game448;

/// <summary>A bobbing stone, which takes one tap and then sinks back to where it started.</summary>
public sealed class G_44_EndGameInteraction : Tappable
{
    private const double StunTime = 0.15;
    private const float SinkingRate = 8;
    private const float NearHome = 0.1f;

    private Vector2 initPos;

    /// <summary>A tap once the ending plays would jump out of it, and nothing would lead back.</summary>
    public override bool IsOpen => endGameFlowManagerinstance is { hasEndGameStarted: true, hasGameEnded: false };

    private G_44_EndGameFlowManager endGameFlowManagerinstance => field ??= World.Find<G_44_EndGameFlowManager>()!;

    public void EndObjTouchReaction() => endGameFlowManagerinstance.ParticleEffect?.Active = false;

    protected override void OnCreate() => initPos = Owner.Position;

    protected override void Act()
    {
        Owner.Require<Collider>().Enabled = Owner.Require<Animator>().Enabled = false;
        endGameFlowManagerinstance.AnswerTap(Owner.Position);
        StartRoutine(StoneDownExit);
    }

    private async Task StoneDownExit()
    {
        await Delay(StunTime);
        while (Vector2.Distance(Owner.Position, initPos) > NearHome)
        {
            Owner.Position = Vector2.Lerp(Owner.Position, initPos, Math.Min(1, SinkingRate * Clock.Delta));
            await Wait.NextFrame;
        }
        Owner.Position = initPos;
        EndObjTouchReaction();
    }
}
