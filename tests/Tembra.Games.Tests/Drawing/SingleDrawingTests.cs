using SkiaSharp;
using Tembra.Games.Drawing.Painting.Input;
using Tembra.Games.Drawing.Painting.Studio;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Drawing;

public sealed class SingleDrawingTests : IDisposable
{
    private readonly Playtester tester = new("Game_940");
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

        foreach (var name in (string[])["red paint", "tool eraser", "tool eraser"])
            Host.Tap(name);
        Assert.Equal(Palette.Paper, line.Color.Color);
        // Who carries it to the paper means to paint with it.
        Host.Drag(TestHost.PlaceOf(Host.Find("red paint")), new Vector2(640, 300));
        Assert.Equal((Palette.Red, PaintManager.PencilScale), (line.Color.Color, line.Scale));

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

    [Theory]
    [InlineData("nothing", 100, 300, true)]
    [InlineData("the child", 1168, 600, true)]
    [InlineData("a button", 1168, 180, false)]
    public void A_line_may_begin_beside_the_paper_but_on_no_button_and_ends_with_the_touch(
        string start,
        int x,
        int y,
        bool isDrawn
    )
    {
        var window = World.Find<ScreenCameraController>()!;
        Host.Drag(new Vector2(x, y), new Vector2(640, 300));
        Assert.True(window.isDrawnOnCanvas == isDrawn, $"a line that begins on {start}");

        Host.Step();
        Assert.Empty(window.ContextByLineId);
    }

    [Fact]
    public void A_tool_that_is_dipped_into_a_pot_takes_its_paint_and_leaves_no_trace_on_the_way()
    {
        Host.Drag(Host.Find("tool Pencil"), Host.Find("brown paint"));
        Assert.Equal(
            (Palette.Brown, false),
            (PaintManager.Instance!.lineConfig.Color.Color, World.Find<ScreenCameraController>()!.isDrawnOnCanvas)
        );
    }

    /// <param name="legs">Which legs of the way are painted.</param>
    [Theory]
    [InlineData("tool Brush_Large", true, "x", 640, 300)]
    [InlineData("tool Brush_Large", true, "xx", 640, 300, 640, 500)]
    // A dab, or a drawing that begins where the hand first turns.
    [InlineData("red paint", true, "-", 640, 300)]
    [InlineData("red paint", true, "-xx", 500, 350, 600, 280, 750, 350)]
    // Right across the picture.
    [InlineData("red paint", false, "-", 763, 60)]
    public void A_tool_paints_all_along_the_paper_and_a_colour_where_it_has_been_taken(
        string thing,
        bool isDrawn,
        string legs,
        params int[] way
    )
    {
        Vector2[] points =
        [
            TestHost.PlaceOf(Host.Find(thing)),
            .. way.Chunk(2).Select(point => new Vector2(point[0], point[1])),
        ];
        Host.Drag(points);
        Host.Step(2);
        using var screen = SKBitmap.FromImage(Host.Screenshot());
        var seen = points
            .Zip(points.Skip(1), (from, to) => (from + to) / 2)
            .Select(middle => screen.GetPixel((int)middle.X, (int)middle.Y) == (SKColor)Palette.Paper ? '-' : 'x');
        Assert.Equal((isDrawn, legs), (World.Find<ScreenCameraController>()!.isDrawnOnCanvas, string.Concat(seen)));
    }

    [Fact]
    public void The_prompt_can_be_asked_for_twice()
    {
        List<bool> answers = [];
        for (var press = 0; press < 3; press++)
        {
            Host.Tap("Prompt Button");
            answers.Add(audio.m_Audio.IsPlaying);
            Host.RunUntil(() => !audio.m_Audio.IsPlaying);
        }
        Assert.Equal([true, true, false], answers);
    }

    [Fact]
    public void The_time_limit_stands_still_in_a_pause_and_ends_a_game_without_a_drawing_as_failed()
    {
        var record = tester.Game.gameProgressData;
        World.Find<GameInactivityController>()!.ActivateInactivity(false);
        Host.Tap("Stop Sign");
        var left = audio.currCountdownValue;
        Host.Run(2);
        Assert.Equal(left, audio.currCountdownValue);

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
        Host.RunUntil(() => audio.currCountdownValue > 0, within: 10);
        Host.RunUntil(() => !audio.m_Audio.IsPlaying);
        Host.Tap("Prompt Button");
        Assert.Equal(audio.promptAudio, audio.m_Audio.Clip);

        audio.currCountdownValue = 1;
        Host.RunUntil(() => audio.m_Audio.Clip == audio.countdownTime.m_AudioClip, within: 2);
        Scribble();

        Assert.Equal((false, false), (audio.promptBtn!.Interactable, audio.pulsatingBtn!.button.Interactable));
        Host.RunUntil(() => tester.IsOver, within: 40);
    }

    [Fact]
    public void The_time_is_not_up_in_the_middle_of_a_line()
    {
        World.Find<GameInactivityController>()!.ActivateInactivity(false);
        Host.RunUntil(() => audio.m_Audio.Clip == audio.warningTime.m_AudioClip, within: 160);
        Host.RunUntil(() => audio.currCountdownValue > 0, within: 10);
        audio.currCountdownValue = 1;
        Host.Loop.Input.PointerDown(new Vector2(600, 350));
        Host.Run(5);
        Assert.NotEqual(audio.countdownTime.m_AudioClip, audio.m_Audio.Clip);

        Host.Loop.Input.PointerUp(new Vector2(600, 350));
        Host.RunUntil(() => audio.m_Audio.Clip == audio.countdownTime.m_AudioClip, within: 2);
    }

    [Fact]
    public void Two_end_signals_save_one_picture()
    {
        Scribble();
        var manager = World.Find<DrawingGameManager>()!;

        manager.DrawingGameEnd();
        Host.Run(0.5);
        manager.DrawingGameEnd();
        Host.RunUntil(() => tester.IsOver);

        Assert.Single(Directory.GetFiles(Host.DataFolder, "DrawingImage*", SearchOption.AllDirectories));
    }

    private void Scribble() => Host.Stroke(new Vector2(600, 350), new Vector2(700, 400));
}
