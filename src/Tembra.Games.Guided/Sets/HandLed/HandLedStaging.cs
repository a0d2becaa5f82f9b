namespace Tembra.Games.Guided.Sets.HandLed;

/// <summary>The signals of a <see cref="HandLedController"/>.</summary>
public static class HandLedStaging
{
    /// <summary>
    /// The timeline reveals the options, and every prompt wiggles them in turn.
    /// </summary>
    /// <param name="frames">Yellow, purple and then always the last hue, and green round a right answer.</param>
    /// <param name="last">Red, unless the game has another.</param>
    public static void LeadsByHand(this Stage stage, HandLedController game, Frames? frames = null, Hue? last = null)
    {
        if (frames is not null)
        {
            Hue[] hues = [Hue.Yellow, Hue.Purple, last ?? Hue.Red];
            game.greenFrame = frames.Green;
            game.frameSprites = stage.Each(round => frames.In(hues[Math.Min(round.Index, hues.Length - 1)]));
        }
        stage.PointOutOptions(game.WiggleOptions);
        stage.Every(round => round.Prompt.After).Signal(game.StopWiggleOptions);
    }

    /// <summary>Gives the last round's options a reveal of their own.</summary>
    public static void RevealsLastApart(this Stage stage, Action reveal)
    {
        var round = stage.Rounds[^1];
        round.Question.Before.Signal(reveal, reveal.Method.Name).Sound(Sounds.SlideUp);
        foreach (var option in round.Options)
            option.Data.optionId = HandLedController.BigOption;
    }
}
