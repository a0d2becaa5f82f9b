/*
 * Extends Playtester with free moves by turning scene objects and world positions into stage input
 * through the camera. Tap and Drag then run the host for the settling time, so a check that
 * follows sees the result of the move. Where feedback plays after a move, AwaitTurn has to come
 * before the next one.
 */
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

/// <summary>Moves that a child might make besides those of a game's answer key.</summary>
internal static class Playing
{
    private const double Settling = 0.7;

    extension(Playtester tester)
    {
        /// <summary>Each record as "result:answer".</summary>
        public string Answers =>
            string.Join(' ', tester.Game.gameProgressData.queAnsData.Select(record => string.Join(':', record.Values)));

        public void Tap(SceneObject thing)
        {
            tester.Host.TapAt(Camera.WorldToStage(Move.Tap(thing).Grip));
            tester.Host.Run(Settling);
        }

        public void Drag(SceneObject thing, Vector2 to)
        {
            tester.Host.Drag(Camera.WorldToStage(thing.Position), Camera.WorldToStage(to));
            tester.Host.Run(Settling);
        }

        public void Drag(int option, Vector2 to) => tester.Drag(tester.Game.OptionObject(option), to);

        // Clickable options alone are not enough; the timeline must have paused too.
        public void AwaitTurn() =>
            tester.Host.RunUntil(
                () => StaticGameValues.CanClickGameOptions && tester.Game.timeLineControllerInstance.isTimelinePaused,
                within: 30
            );

        // The indexes start at zero and fit Drag(int, Vector2) directly.
        public int[] OptionsThatAre(bool right) =>
            [
                .. tester
                    .Game.Options.Index()
                    .Where(option => option.Item.IsCorrect == right)
                    .Select(option => option.Index),
            ];
    }
}
