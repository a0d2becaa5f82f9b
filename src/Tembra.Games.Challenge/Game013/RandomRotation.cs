namespace Tembra.Games.Challenge.Game013;

/// <summary>Keeps an animation lively by giving it a new random speed again and again.</summary>
public sealed class RandomRotation : Component
{
    private const float ShortestInterval = 0.25f;
    private const float LongestInterval = 1;

    public float minSpeed = 0.5f;
    public float maxSpeed = 2;

    private bool isRotate;

    private Animator anim => Owner.Require<Animator>();

    public void ToggleRotation(bool toggle) => anim.Enabled = isRotate = toggle;

    protected override void OnStart()
    {
        isRotate = true;
        Every(Chance.Range(ShortestInterval, LongestInterval), Rotator, firstAfter: 0);
    }

    private void Rotator() => anim.Speed = isRotate ? Chance.Range(minSpeed, maxSpeed) : 0;
}
