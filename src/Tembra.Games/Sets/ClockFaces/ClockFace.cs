namespace Tembra.Games.Sets.ClockFaces;

/// <summary>A large clock whose hands are things of their own, and are set to each round's time.</summary>
public sealed class ClockFace
{
    private const float DegreesPerHour = -30;
    private const float DegreesPerMinute = -6;
    private const double ChangeTime = 0.25;

    /// <param name="size">Of the dial.</param>
    /// <param name="hangs">Whether the scene hangs it from something, so that it needs no post.</param>
    public ClockFace(Stage stage, Vector2 at, float size, bool hangs = false)
    {
        stage.OwnSubjects();
        var dial = stage.Prop(Clocks.Dial, at, size, order: -6);
        Dial = (hangs ? dial : dial.HeldUp(stage)).Picture();
        HourHand = stage.Prop(Clocks.HourHand, at, size, order: -4).Picture();
        MinuteHand = stage.Prop(Clocks.MinuteHand, at, size, order: -3).Picture();
        foreach (var round in stage.Rounds)
            round.Prepare(() => Set(round));
    }

    public static Line LongHand { get; } =
        new("The long hand tells the minutes.", "La manecilla larga marca los minutos.");

    public SpriteRenderer Dial { get; }
    public SpriteRenderer HourHand { get; }
    public SpriteRenderer MinuteHand { get; }

    public static TimeOfDay TimeOf(Round round) => (TimeOfDay)round.Right[0].Value;

    /// <summary>Says what each hand is for, as its signal makes it blink.</summary>
    public static void Explain(Steps steps, Action blinkHourHand, Action blinkMinuteHand) =>
        steps
            .Signal(blinkHourHand, "blink the hour hand")
            .Say(new("The short hand tells the hour.", "La manecilla corta marca la hora."))
            .Wait(0.6)
            .Signal(blinkMinuteHand, "blink the minute hand")
            .Say(LongHand)
            .Wait(0.6);

    private void Set(StagedRound round)
    {
        var time = TimeOf(round.Lesson);
        Turn(HourHand.Owner, DegreesPerHour * (time.Hour + time.Minute / 60f));
        Turn(MinuteHand.Owner, DegreesPerMinute * time.Minute);
    }

    /// <summary>Unseen, since the long hand would have to go round once for each hour.</summary>
    private static void Turn(SceneObject hand, float degrees)
    {
        hand.GoSoftly(ChangeTime);
        hand.Rotation = degrees;
        hand.ComeSoftly(ChangeTime);
    }
}
