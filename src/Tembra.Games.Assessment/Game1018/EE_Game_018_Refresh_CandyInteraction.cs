namespace Tembra.Games.Assessment.Game1018;

/// <summary>
/// A candy that sparkles when it is touched while the question is open. Whoever rests the finger there has chosen its jar.
/// </summary>
public sealed class EE_Game_018_Refresh_CandyInteraction : Component
{
    public required StagedOption jar;

    protected override void OnTap()
    {
        if (!StaticGameValues.CanClickGameOptions)
            return;
        Owner.GetInChildren<ParticleEmitter>()!.Play();
        World
            .Find<CountedAnswers>()!
            .Touch(jar.Object, jar.Choice.Amount, jar.IsRight, jar.Object.Require<InteractionManager>().Tap);
    }
}
