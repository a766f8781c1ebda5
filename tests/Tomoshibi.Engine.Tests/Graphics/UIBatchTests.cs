/*
 * Checks how UIBatch gathers quads into as few draws as it can without changing what lies on top.
 * AddQuad adds squares of 10 by 10 at a given place, and the tests then read the batch's runs,
 * vertices and indices. Two looks with the same material but different textures serve as picture
 * and text.
 */
namespace Tomoshibi.Engine.Tests;

public class UIBatchTests
{
    static readonly int[] s_quad = [0, 1, 2, 2, 3, 0];
    static readonly Color32 s_white = Color.White;

    readonly UIBatch _batch = new();
    readonly UILook _picture = new(new Material("UI/Default"), new Texture(4, 4));
    readonly UILook _text = new(new Material("UI/Default"), new Texture(4, 4));

    [Fact]
    public void RowsOfPictureAndTextTakeTwoDraws()
    {
        // Pictures and texts lie 20 apart and don't overlap, so each quad can join the earlier run
        // of its look.
        for (var row = 0; row < 5; row++)
        {
            AddQuad(_picture, 0, row * 20);
            AddQuad(_text, 20, row * 20);
        }

        Assert.Equal(2, _batch.DrawCount);
        Assert.Equal(5 * 6, _batch.Runs[0].IndexCount);
    }

    [Fact]
    public void IconsOfTheirOwnDontPartFramesAndNamesOfAGrid()
    {
        for (var cell = 0; cell < 40; cell++)
        {
            var (x, y) = (cell % 8 * 20, cell / 8 * 20);
            AddQuad(_picture, x, y);
            // A new texture for each icon forces 40 draws. Icons overlap only the frame and text
            // of their own cell, so all frames can still go before them and all texts after.
            AddQuad(new UILook(_picture.Material, new Texture(4, 4)), x + 2, y);
            AddQuad(_text, x + 4, y);
        }

        Assert.Equal(1 + 40 + 1, _batch.DrawCount);
        Assert.Equal(_picture, _batch.Runs[0].Look);
        Assert.Equal(_text, _batch.Runs[^1].Look);
    }

    [Fact]
    public void WhatLiesOnTopStaysOnTop()
    {
        AddQuad(_picture, 0, 0);
        AddQuad(_text, 5, 5);
        // Covers part of the text, so joining the first picture's run would wrongly put it
        // underneath.
        AddQuad(_picture, 8, 8);

        Assert.Equal(3, _batch.DrawCount);
    }

    [Fact]
    public void VerticesArePlacedOnTheCanvasAndTinted()
    {
        AddQuad(_picture, 0, 0);
        AddQuad(_picture, 30, 40, new Color32(255, 255, 255, 128));

        // The second quad's vertices start at 4. Its corner 2 is (10, 10), moved by (30, 40) to
        // (40, 50), and its indices are likewise raised by 4.
        var vertex = _batch.Vertices[4 + 2];
        Assert.Equal(new Vector3(40, 50, 0), vertex.Position);
        Assert.Equal(new Color32(255, 255, 255, 128), vertex.Color);
        Assert.Equal([4, 5, 6, 6, 7, 4], _batch.Runs[0].Indices[6..].ToArray());
    }

    [Fact]
    public void FillingAgainAllocatesNothing()
    {
        // The first rounds let the buffers grow to their size; only the third is measured. The
        // count is for this thread alone, so tests running beside it don't disturb it.
        Fill();
        Fill();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Fill();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        void Fill()
        {
            _batch.Clear();
            // Neighbors overlap and change looks, so the runs can't merge and their storage is put
            // to use as well.
            for (var i = 0; i < 100; i++) AddQuad(i % 2 == 0 ? _picture : _text, i, i);
        }
    }

    void AddQuad(in UILook look, float x, float y, Color32? tint = null)
    {
        ReadOnlySpan<CanvasVertex> corners =
        [
            new() { Color = s_white },
            new() { Color = s_white, Position = new(0, 10, 0) },
            new() { Color = s_white, Position = new(10, 10, 0) },
            new() { Color = s_white, Position = new(10, 0, 0) },
        ];
        _batch.Add(corners, s_quad, new Rect(x, y, 10, 10), Matrix4x4.CreateTranslation(x, y, 0), tint ?? Color.White, look);
    }
}
