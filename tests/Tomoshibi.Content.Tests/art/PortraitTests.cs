/*
 * Paints portraits and reads their pixels to find heads or weapons that are cut off, and
 * expressions that alter more than the head. Each person with a face is a case of its own, tested
 * first in all poses and then in a list of crops.
 */
using SkiaSharp;
using Tomoshibi.Content.Art;

namespace Tomoshibi.Content.Tests;

public sealed class PortraitTests
{
    /// <summary>
    /// Hands over names, which the test turns back into characters with Cast.Called.
    /// </summary>
    public static TheoryData<string> People => [.. Portraits.All.Where(Portraits.HasFaces).Select(who => who.Name)];

    [Theory]
    [MemberData(nameof(People))]
    public void HeadsAndWeaponsAreWhole(string name)
    {
        var who = Cast.Called(name);
        foreach (var pose in Enum.GetValues<Pose>())
        {
            var portrait = Portraits.Of(who, pose);
            using var picture = SKBitmap.FromImage(portrait.Paint(portrait.Face));
            // Anything visible in the first or last column counts as cut off; the upper and lower
            // edges aren't looked at here.
            Assert.False(Covers(picture, 0) || Covers(picture, picture.Width - 1), "Something reaches beyond the portrait.");
        }

        // Icons are too small for whole heads: they show faces.
        foreach (var crop in (Crop[])[Crop.Full, Crop.UpperBody, Crop.Shape, Crop.Card, Crop.Face, Crop.Banner, Crop.Tip, Crop.Story])
        {
            using var picture = new SKBitmap(100, 100);
            picture.Erase(SKColors.Transparent);
            using (var canvas = new SKCanvas(picture)) Portraits.Draw(canvas, new(0, 0, 100, 100), who, crop);
            // An alpha below 30 in the top row still passes, so a faint soft edge is no failure.
            Assert.True(Enumerable.Range(0, 100).All(x => picture.GetPixel(x, 0).Alpha < 30), $"The head is cut off: {crop}.");
            if (crop == Crop.Shape) Assert.False(Covers(picture, 0) || Covers(picture, 99), "The shape is cut off at a side.");
        }
    }

    [Fact]
    public void ExpressionsChangeTheHeadAndNothingElse()
    {
        var portrait = Cast.Akari.AtRest;
        using var calm = SKBitmap.FromImage(portrait.Paint(portrait.Showing(Expression.Calm)));
        // Leaves out the lowest value, which has to be Calm: compared with itself, it would fail
        // the first check below.
        foreach (var expression in Enum.GetValues<Expression>().Skip(1))
        {
            using var face = SKBitmap.FromImage(portrait.Paint(portrait.Showing(expression)));
            // A byte offset at four bytes a pixel. The cast comes before the multiplication, so
            // the cut falls between two rows: with a scale of 0.5 and a width of 400 it is 300 *
            // 400 * 4 = 480000.
            var neck = (int)(600 * Portrait.Scale) * calm.Width * 4;
            Assert.False(calm.GetPixelSpan()[..neck].SequenceEqual(face.GetPixelSpan()[..neck]), $"{expression} looks like calm.");
            Assert.True(calm.GetPixelSpan()[neck..].SequenceEqual(face.GetPixelSpan()[neck..]), $"{expression} moves the body.");
        }
    }

    static bool Covers(SKBitmap picture, int column) => Enumerable.Range(0, picture.Height).Any(y => picture.GetPixel(column, y).Alpha > 0);
}
