/*
 * Checks the tools, prompts, time limit and saving of a game with a single drawing. Each test gets
 * a new instance, whose constructor plays to the first turn and waits for silence, so sounds heard
 * later come from what the test does or waits for. The tests then tap objects by name, scribble or
 * let time pass, and read the audio manager and the progress record.
 */
using Tembra.Games.Drawing.Painting.Studio;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Drawing;

public sealed class SingleDrawingTests : IDisposable
{
    private readonly Playtester tester = new("Game_940");
    /// <summary>
    /// Must stay below the tester, since fields are initialised in order and the lookup needs the
    /// loaded scene.
    /// </summary>
    private readonly DrawingAudioManager audio = World.Find<DrawingAudioManager>()!;

    public SingleDrawingTests()
    {
        tester.PlayToTurn(1);
        Host.RunUntil(() => !audio.m_Audio.IsPlaying);
    }

    private TestHost Host => tester.Host;

    public void Dispose() => tester.Dispose();

    [Fact]
    public void A_colour_chosen_after_the_eraser_brings_the_pencil_back_and_each_choice_is_recorded()
    {
        const string Red = "RGBA(0.937, 0.243, 0.259, 1.000)";
        var line = PaintManager.Instance!.lineConfig;

        // The second tap on the eraser keeps it chosen and adds no entry to the record.
        foreach (var name in (string[])["red paint", "tool eraser", "tool eraser"])
            Host.Tap(name);
        Assert.Equal(Palette.Paper, line.Color.Color);
        Host.Tap("red paint");
        Assert.Equal((Palette.Red, PaintManager.PencilScale), (line.Color.Color, line.Scale));

        // The eraser paints in the paper's colour but is recorded with the last chosen one. The
        // final tap on red adds two entries, the returning pencil and then the colour.
        Assert.Equal(
            [("Colour", Red), ("eraser", Red), ("Pencil", Red), ("Colour", Red)],
            tester.Game.gameProgressData.drawingGameProgress.Select(choice =>
                (choice.ToolSelected, choice.ColorSelected)
            )
        );
    }

    [Fact]
    public void An_idle_child_is_asked_to_draw_and_once_there_is_a_drawing_to_press_the_button()
    {
        Host.Run(6.5);
        Assert.Equal(audio.noMarkInactivityPrompt, audio.m_Audio.Clip);

        Scribble();
        Host.RunUntil(() => audio.pulsatingBtn!.isPulsating, within: 10);
        Scribble();
        Assert.False(audio.pulsatingBtn!.isPulsating);
    }

    [Fact]
    public void The_prompt_can_be_asked_for_twice()
    {
        List<bool> answers = [];
        for (var press = 0; press < 3; press++)
        {
            Host.Tap("Prompt Button");
            answers.Add(audio.m_Audio.IsPlaying);
            // Each answer has to end first, or its sound would be taken for an answer to the next
            // press.
            Host.RunUntil(() => !audio.m_Audio.IsPlaying);
        }
        Assert.Equal([true, true, false], answers);
    }

    [Fact]
    public void The_time_limit_stands_still_in_a_pause_and_ends_a_game_without_a_drawing_as_failed()
    {
        var record = tester.Game.gameProgressData;
        // With the inactivity control off, the idle child is not sent away before the time limit
        // is reached.
        World.Find<GameInactivityController>()!.ActivateInactivity(false);
        Host.Tap("Stop Sign");
        var left = audio.currCountdownValue;
        Host.Run(2);
        Assert.Equal(left, audio.currCountdownValue);

        // Nothing is tapped to end the pause, so the countdown must resume by itself for the
        // warning to come.
        Host.RunUntil(() => audio.m_Audio.Clip == audio.warningTime.m_AudioClip, within: 160);
        Host.Run(30);
        Assert.True(audio.promptBtn!.Interactable);
        Host.RunUntil(() => audio.m_Audio.Clip == audio.countdownTime.m_AudioClip, within: 10);
        Assert.False(audio.promptBtn.Interactable);
        Host.RunUntil(() => tester.IsOver, within: 20);

        Assert.Equal(("0%", "Failed"), (record.percentage, record.gameStatus));
        Assert.Empty(Directory.GetFiles(Host.DataFolder, "DrawingImage*", SearchOption.AllDirectories));
    }

    [Fact]
    public void Once_the_time_is_up_neither_a_prompt_cut_short_nor_a_first_stroke_brings_a_button_back()
    {
        World.Find<GameInactivityController>()!.ActivateInactivity(false);
        Host.RunUntil(() => audio.m_Audio.Clip == audio.warningTime.m_AudioClip, within: 160);
        // The countdown value is positive again once the stretch after the warning has begun; only
        // then can it be shortened below.
        Host.RunUntil(() => audio.currCountdownValue > 0, within: 10);
        Host.RunUntil(() => !audio.m_Audio.IsPlaying);
        Host.Tap("Prompt Button");
        Assert.Equal(audio.promptAudio, audio.m_Audio.Clip);

        // Leaves so little time that the countdown sound cuts into the prompt that is still
        // playing.
        audio.currCountdownValue = 1;
        Host.RunUntil(() => audio.m_Audio.Clip == audio.countdownTime.m_AudioClip, within: 2);
        Scribble();

        Assert.Equal((false, false), (audio.promptBtn!.Interactable, audio.pulsatingBtn!.button.Interactable));
        Host.RunUntil(() => tester.IsOver, within: 40);
    }

    [Fact]
    public void Two_end_signals_save_one_picture()
    {
        Scribble();
        var manager = World.Find<DrawingGameManager>()!;

        manager.DrawingGameEnd();
        // Half a second puts the second signal after the first one has begun to end the game but
        // before it is over.
        Host.Run(0.5);
        manager.DrawingGameEnd();
        Host.RunUntil(() => tester.IsOver);

        Assert.Single(Directory.GetFiles(Host.DataFolder, "DrawingImage*", SearchOption.AllDirectories));
    }

    private void Scribble() => Host.Stroke(new Vector2(600, 350), new Vector2(700, 400));
}
