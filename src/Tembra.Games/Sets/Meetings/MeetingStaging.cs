/*
 * Turns each step into two script sections, an explanation and a prompt, and an Intro that holds
 * their start times and the number of taps due. The controller plays the steps in the order in
 * which they are added here. A closing section follows, to which it jumps after the last tap. At
 * least one step is needed, since CurrentIntro indexes the list.
 */
namespace Tembra.Games.Sets.Meetings;

/// <summary>Writes an intro in which the child taps pictures to hear their names.</summary>
public static class MeetingStaging
{
    private const double FadeTime = 0.4;

    /// <param name="steps">By step: each picture, set in its place, and what is said when it is tapped.</param>
    /// <param name="input">Makes each picture's script.</param>
    public static void MeetFirst(
        this Stage stage,
        MeetingController game,
        Line instruction,
        IEnumerable<(SceneObject Thing, Line Name)[]> steps,
        Func<MeetingPicture> input
    )
    {
        foreach (var pictures in steps)
        {
            var (section, prompt) = (Asking("meeting"), Asking("meeting prompt"));
            MeetingController.Intro step = new()
            {
                introTime = section.Start,
                introPromptTime = prompt.Start,
                introSpriteCount = pictures.Length,
                introOptionSpriteRenderer = [.. pictures.Select(picture => picture.Thing.Picture())],
            };
            game.intros.Add(step);
            // The first of them are there while the story is told.
            var arrival = stage.Intro.RunsOnInto is null ? stage.Intro.Before : section.Before;
            // Only the first step sets this, and only after the test above; set earlier, it would
            // send even the first pictures to their own section.
            stage.Intro.RunsOnInto ??= section;
            foreach (var (thing, name) in pictures)
            {
                var spoken = thing.Touchable().Hidden().Add(input()).letterClip = stage.Clip(name);
                // Taken over all steps: with names of 0.8 and 1.4 seconds, the controller waits
                // 1.4 after any step's last tap.
                game.longestName = Math.Max(game.longestName, spoken.Length);
                thing.Opacity = 0;
                arrival.Show(thing).Fade(thing, 1, FadeTime);
                stage.Rounds[0].Prepare(() => thing.Active = false);
                // The turn counts only while its own step is current, as later steps' pictures are
                // still to come.
                stage.Key.Intro.Add(
                    new Turn(Move.Tap(thing))
                    {
                        When = () => game.CurrentIntro == step && StaticGameValues.CanClickGameOptions,
                    }
                );
            }
        }
        // The last step's pictures are still there when this section starts; IntroFinished fades
        // them at its end.
        var last = stage.Script.Section("all met");
        last.Speech.Say(Patter.Praise(stage.Scene.Number));
        (last.End, game.introFinishedTime) = (game.IntroFinished, last.Start);
        stage.Intro.End = game.SwitchToSecondMouthResolver;
        stage.Intro.After.Signal(() => GameController.CallOnInactivityStartDelegate(true), "watch for an absent child");
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);

        // Ending in DemoIntroFinished pauses the timeline, so the script goes no further until a
        // tap or a prompt moves it.
        Section Asking(string name)
        {
            var section = stage.Script.Section(name);
            section.Speech.Say(instruction);
            section.End = game.DemoIntroFinished;
            return section;
        }
    }
}
