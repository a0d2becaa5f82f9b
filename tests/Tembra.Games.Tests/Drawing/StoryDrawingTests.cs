/*
 * Checks which clips the prompt button plays on three presses in a row: story and question, then
 * the story alone, then nothing.
 */
using Tembra.Games.Drawing.Game534;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Drawing;

public sealed class StoryDrawingTests
{
    [Fact]
    public void The_snails_story_is_repeated_with_its_question_then_alone_and_then_no_more()
    {
        using var tester = new Playtester("Game_534");
        var audio = World.Find<Game_534_DrawingAudioManager>()!;
        // Keeps prompts for an idle child out of the recorded clips.
        World.Find<GameInactivityController>()!.ActivateInactivity(false);
        tester.PlayToTurn(1);
        List<AudioClip?> heard = [];

        for (var press = 0; press < 3; press++)
        {
            tester.Host.RunUntil(() => !audio.m_Audio.IsPlaying);
            tester.Host.Tap("Prompt Button");
            while (audio.m_Audio.IsPlaying)
            {
                heard.Add(audio.m_Audio.Clip);
                tester.Host.RunUntil(() => !audio.m_Audio.IsPlaying);
                // The next clip gets a second to start; if none does, the loop ends.
                tester.Host.Run(1);
            }
        }

        Assert.Equal([audio.gameStory, audio.promptAudio, audio.gameStory], heard);
    }
}
