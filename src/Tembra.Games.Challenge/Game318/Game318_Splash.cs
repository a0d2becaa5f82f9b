namespace Tembra.Games.Challenge.Game318;

/// <summary>Shrinks its object a little with a sound, and gives it its size back when it is shown again.</summary>
public sealed class Game318_Splash : Component
{
    private const float Shrinkage = 0.09f;

    public Vector2 initscale = Vector2.One;

    public void sink()
    {
        Owner.Scale -= new Vector2(Shrinkage);
        Owner.Require<AudioSource>().Play();
    }

    protected override void OnEnable() => Owner.Scale = initscale;
}
