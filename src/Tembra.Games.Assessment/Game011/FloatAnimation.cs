namespace Tembra.Games.Assessment.Game011;

/// <summary>Bobs its object up and down, except while the stop sign holds the game.</summary>
public sealed class FloatAnimation : Component
{
    public float defaultFloatValue = 0.003f;
    public float floatSpeed = 5;

    /// <summary>How far a frame moves the object at most; 0 while it stands still.</summary>
    public float floatValue;

    public void StartFloatAnim() => floatValue = defaultFloatValue;

    public void StopFloatAnim() => floatValue = 0;

    protected override void OnEnable()
    {
        StartFloatAnim();
        StopButtonController.stopButtonGamePauseDelegate += StopFloatAnim;
        StopButtonController.stopButtonGameResumeDelegate += Resume;
    }

    protected override void OnDisable()
    {
        StopButtonController.stopButtonGamePauseDelegate -= StopFloatAnim;
        StopButtonController.stopButtonGameResumeDelegate -= Resume;
    }

    protected override void OnUpdate()
    {
        // With the game clock held, the same step would be added over and over and carry the object off.
        if (Clock.Delta > 0)
            Owner.Position += Vector2.UnitY * (float)Math.Sin(floatSpeed * Clock.Time) * floatValue;
    }

    private void Resume()
    {
        if (World.Find<EE_Game_011_Refresh_ChallengeController>() is { shouldstartfloat: true })
            StartFloatAnim();
    }
}
