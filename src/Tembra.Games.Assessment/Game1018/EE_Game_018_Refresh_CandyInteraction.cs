namespace Tembra.Games.Assessment.Game1018;

/// <summary>A candy that sparkles when it is touched while the question is open.</summary>
public sealed class EE_Game_018_Refresh_CandyInteraction : Component
{
    protected override void OnTap()
    {
        if (StaticGameValues.CanClickGameOptions)
            Owner.GetInChildren<ParticleEmitter>()!.Play();
    }
}
